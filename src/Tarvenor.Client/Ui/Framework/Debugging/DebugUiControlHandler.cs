using Tarvenor.Frame;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>Decides when the debug window opens and closes: by F1, or by four fingers on the lower half of the screen. Only with `--developer`.</summary>
static class DebugUiControlHandler
{
    const int REQUIRED_TOUCH_COUNT = 4;
    const Key OPEN_DEBUG_KEY = Key.F1;

    public static bool CanOpenDebugUi() => ClientSettings.Current.Developer && (Input.KeyUp(OPEN_DEBUG_KEY) || AreFingersOnLowerHalf());
    public static bool CanCloseDebugUi() => Input.KeyUp(OPEN_DEBUG_KEY);

    static bool AreFingersOnLowerHalf()
    {
        for (int i = 0; i < Input.TouchCount; i++)
            if (Input.GetTouch(i).Position.Y > Screen.Height / 2f) return false;
        return Input.TouchCount >= REQUIRED_TOUCH_COUNT;
    }
}
