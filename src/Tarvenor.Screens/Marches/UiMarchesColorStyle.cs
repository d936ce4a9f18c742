namespace Tarvenor.Ui.Screens.Marches;

/// The colour of a march in lists: peaceful, hostile, or between friends.
public enum UiMarchesColorStyle
{
    Blue = 0,
    Orange = 1,
    Green = 2,
}
