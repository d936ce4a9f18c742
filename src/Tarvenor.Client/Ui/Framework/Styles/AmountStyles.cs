namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Text styles that mark an amount's state, the same on every screen.</summary>
public static class AmountStyles
{
    public static readonly UiTextStyle Plain = new() { Color = Theme.Sand100 };
    /// <summary>The player has less than is needed.</summary>
    public static readonly UiTextStyle Missing = new() { Color = Theme.Negative };
    /// <summary>Raised by a temporary boost.</summary>
    public static readonly UiTextStyle Boosted = new() { Color = Theme.Positive };
    /// <summary>Raised by the city guardian.</summary>
    public static readonly UiTextStyle BoostedByGuardian = new() { Color = Theme.Sky };
}
