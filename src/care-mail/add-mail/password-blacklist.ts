const listOf = (text: string) => text.trim().split(/\s+/);

const patterns = listOf(`
  abc123 1q2w3e4r 1qaz2wsx trustno1 passw0rd p@ssw0rd p@ssword abcd1234 1234qwer qwer1234 asdf1234 1234abcd q1w2e3r4
  zaq12wsx
`);

const words = listOf(`
  password passwort motdepasse qwerty qwertz azerty asdfgh asdfghjk yxcvbn zxcvbnm qwertyuiop qwertzuiop abcdef
  abcdefg welcome willkommen bienvenue benvenuto letmein iloveyou ichliebedich jetaime tiamo secret geheim admin
  master login hello hallo bonjour gruezi changeme internet computer email tarvelo orbivia sunshine princess dragon
  monkey shadow freedom whatever superman batman starwars pokemon matrix killer hunter flower cookie cheese chocolate
  schokolade chocolat banana orange purple silver diamond butterfly angel lovely family familie famille schatz schatzi
  doudou loulou chouchou amore amour sonne soleil blume tiger tigger snoopy mickey summer winter spring autumn sommer
  herbst football fussball soccer hockey tennis baseball basketball liverpool arsenal chelsea barcelona juventus
  ferrari porsche mercedes mustang schweiz suisse svizzera switzerland zuerich zurich basel geneve lausanne luzern
  lugano ticino matterhorn italia france london berlin michael daniel thomas andreas stefan martin markus peter david
  marco nicolas patrick robert charlie alexander christian jessica jennifer michelle nicole sandra andrea laura sarah
  maria monika claudia barbara julia daniela
`);

const endings = listOf(`
  1 2 7 ! . 01 07 11 12 13 21 22 23 69 77 88 99 00 1! 007 111 123 321 666 777 12! 123! 1234 12345 123456 1970 1975
  1980 1985 1990 1995 2000 2010 2015 2016 2017 2018 2019 2020 2021 2022 2023 2024 2025 2026
`);

/** What is guessed first, in lower case: keyboard patterns, and favourite words with an ending that makes them pass. */
export const PASSWORD_BLACKLIST: readonly string[] = [
  ...patterns,
  ...words.flatMap((word) => endings.map((ending) => word + ending)).filter(({ length }) => length >= 8),
];
