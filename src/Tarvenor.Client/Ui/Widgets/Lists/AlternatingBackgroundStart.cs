namespace Tarvenor.Ui.Widgets.Lists;

/// From which end of a list its rows are counted to shade every other one.
public enum AlternatingBackgroundStart
{
    FromTop = 0,
    FromBottom = 1,
}
