/** Puts a garment with exactly this picture first in the account's first closet. */
export async function addGarment(origin, { accessToken, userId }, name, picture) {
  const call = async (path, body, headers) => {
    const response = await fetch(`${origin}/api/v1/wardrobe_new/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${accessToken}`, ...headers },
      body,
    });
    if (!response.ok) throw new Error(`${path}: ${await response.text()}`);
    return (await response.json()).data;
  };
  const form = new FormData();
  form.set('needCutout', 'false');
  form.set('file', new Blob([picture]), 'picture');
  const { id } = await call('imports/addGarments', form);
  const [{ id: closetId }] = await call(`space/${userId}/closets`);
  const json = { 'Content-Type': 'application/json' };
  await call('imports/addGarments/confirm', JSON.stringify({ id, name, closetId }), json);
}
