namespace Tarvenor.Ui.Framework.Styles;

/// Text styles that mark an amount's state, the same on every screen.
public static class AmountStyles
{
    public static readonly UiTextStyle Plain = new() { Color = Theme.Sand100 };
    /// The player has less than is needed.
    public static readonly UiTextStyle Missing = new() { Color = Theme.Negative };
    /// Raised by a temporary boost.
    public static readonly UiTextStyle Boosted = new() { Color = Theme.Positive };
    /// Raised by the city guardian.
    public static readonly UiTextStyle BoostedByGuardian = new() { Color = Theme.Sky };
}
