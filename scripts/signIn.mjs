/** Signs a page in, or all of a context's pages, before they open. Whoever signs out there stays signed out. */
export function signIn(browser, { accessToken, refreshToken }) {
  const tokens = { accessToken, refreshToken, tokenType: 'Bearer', expiresIn: 7200 };
  return browser.addInitScript((password) => {
    if (!sessionStorage.getItem('journey')) {
      sessionStorage.setItem('journey', 'signed in');
      const entry = JSON.stringify({ username: 'auth_tokens', password });
      sessionStorage.setItem('com.vombrelle.app.tokens', entry);
    }
    localStorage.setItem('vombrelle_app_install_marker', 'installed');
    localStorage.setItem('nabrosca.app.onboardingCompleted', '1');
  }, JSON.stringify(tokens));
}
