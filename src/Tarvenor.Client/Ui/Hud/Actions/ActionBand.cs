using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Hud.Actions;

/// What the row of actions lies on. Tabs of a screen have the whole width; over the city it takes no more than its corner.
public sealed class ActionBand : Component
{
    const float TAB = 176, ACTION = 132;

    public static float GetButtonWidth(bool isTabs) => isTabs ? TAB : ACTION;

    public void Fit(int buttons, bool isTabs)
    {
        var corner = new Vector2(1, 0);
        if (isTabs) SceneObject.Rect!.Hang(Vector2.Zero, corner, corner, Vector2.Zero, new(0, Theme.BottomBar));
        else SceneObject.Rect!.Hang(corner, corner, corner, Vector2.Zero, new(buttons * ACTION + 2 * Theme.Gap, Theme.BottomBar));
        SceneObject.SetActive(buttons > 0);
    }
}
