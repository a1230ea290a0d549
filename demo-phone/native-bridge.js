document.addEventListener('DOMContentLoaded', () => document.dispatchEvent(new Event('deviceready')));
