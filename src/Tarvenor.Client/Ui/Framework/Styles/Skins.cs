namespace Tarvenor.Ui.Framework.Styles;

/// Extension methods that get a component's skin and set styles.
public static class Skins
{
    /// Adds the skin if the object has none.
    public static UiSkin Skin(this Component part) => part.GetOrAdd<UiSkin>();

    public static void SetStyle(this UiSkin[] skins, UiStyle? style)
    {
        foreach (var skin in skins) skin.OrNone()?.SetStyle(style);
    }
}
