/*
 * Shows a button that asks for an app rating and tells the first press from later ones.
 */
import Button from '@mui/material/Button';
import { useState } from 'react';
import { rateApp } from '@/core/platform/phone/rateApp';

/** Opens the store's rating, on a phone. */
export function AppRatingButton() {
  const [wasPressed, setWasPressed] = useState(false);

  function press() {
    setWasPressed(true);
    // `wasPressed` still holds this render's value, so the first press passes true and later ones
    // false.
    void rateApp(!wasPressed);
  }
  return (
    <Button variant="contained" onClick={press}>
      App Store
    </Button>
  );
}
