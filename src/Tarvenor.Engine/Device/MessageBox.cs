namespace Tarvenor.Engine;

/// A message box of the system, for what has to be said while the game can draw none of its own. The program stands still until it is answered.
public static class MessageBox
{
    /// <param name="callback">Gets 0 for the first button and 1 for the second. Closing the box counts as its last button.</param>
    public static void Show(string title, string message, string firstButton, string? secondButton = null, Action<int>? callback = null)
    {
        string[] buttons = secondButton == null ? [firstButton] : [firstButton, secondButton];
        int pressed = -1;
        try
        {
            pressed = SdlMessageBox.Show(title, message, buttons);
        }
        catch (DllNotFoundException)
        {
            // that may be the very message
        }
        callback?.Invoke(pressed < 0 ? buttons.Length - 1 : pressed);
    }
}
