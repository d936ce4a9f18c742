namespace Tarvenor.Engine;

/// <summary>A native message box for errors while the game cannot draw its own. It blocks the program until it is answered.</summary>
public static class MessageBox
{
    /// <param name="callback">Called with 0 for the first button and 1 for the second. Closing the box selects the last button.</param>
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
            // the message itself may be about this failure
        }
        callback?.Invoke(pressed < 0 ? buttons.Length - 1 : pressed);
    }
}
