namespace Tarvenor.Ui.Framework.Styles;

/// How amounts look on every screen, by what is to be known of them.
public static class AmountStyles
{
    public static readonly UiTextStyle Plain = new() { Color = Theme.Sand100 };
    /// There is less than is needed.
    public static readonly UiTextStyle Missing = new() { Color = Theme.Negative };
    /// Better for some time.
    public static readonly UiTextStyle Boosted = new() { Color = Theme.Positive };
    /// Better as long as a guardian watches over the city.
    public static readonly UiTextStyle BoostedByGuardian = new() { Color = Theme.Sky };
}
