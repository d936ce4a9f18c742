namespace Tarvenor.Ui.Screens.Marches;

/// <summary>The colour of a march in lists: peaceful, hostile, or between friends.</summary>
public enum UiMarchesColorStyle
{
    Blue = 0,
    Orange = 1,
    Green = 2,
}
