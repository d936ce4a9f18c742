using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>Shows ratings through a style switcher: selected for better, disabled for worse.</summary>
static class GearRatings
{
    public static void ShowRating(this UiStyleSwitcher switcher, UIRating rating) => switcher.SetStyleWithMask(rating switch
    {
        UIRating.Positive => UiStyleType.Selected,
        UIRating.Negative => UiStyleType.Disabled,
        _ => UiStyleType.None,
    });

    public static UIRating Compare(double value, double with) =>
        value > with ? UIRating.Positive : value < with ? UIRating.Negative : UIRating.Neutral;
}
