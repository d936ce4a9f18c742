namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Extension methods that get a component's skin and set styles.</summary>
public static class Skins
{
    /// <summary>Adds the skin if the object has none.</summary>
    public static UiSkin Skin(this Component part) => part.GetOrAdd<UiSkin>();

    public static void SetStyle(this UiSkin[] skins, UiStyle? style)
    {
        foreach (var skin in skins) skin.OrNone()?.SetStyle(style);
    }
}
