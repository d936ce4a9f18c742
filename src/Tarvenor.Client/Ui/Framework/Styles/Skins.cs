namespace Tarvenor.Ui.Framework.Styles;

/// Short ways to skins, for builders and for those who dress several parts alike.
public static class Skins
{
    /// The skin of the part, which gets one if it has none.
    public static UiSkin Skin(this Component part) => part.GetOrAdd<UiSkin>();

    public static void SetStyle(this UiSkin[] skins, UiStyle? style)
    {
        foreach (var skin in skins) skin.OrNone()?.SetStyle(style);
    }
}
