namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>From which end of a list its rows are counted to shade every other one.</summary>
public enum AlternatingBackgroundStart
{
    FromTop = 0,
    FromBottom = 1,
}
