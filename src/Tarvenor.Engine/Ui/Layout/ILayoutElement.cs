namespace Tarvenor.Engine;

/// Says which size its rectangle wants. −1 means "no opinion"; the highest priority wins, among equals the largest value.
public interface ILayoutElement
{
    /// Before widths are asked for. Needed only by those that cannot answer at once.
    void CalculateHorizontal() { }
    /// Before heights are asked for, when widths stand.
    void CalculateVertical() { }
    float MinWidth => -1;
    float PreferredWidth => -1;
    /// Share of the room that is left over.
    float FlexibleWidth => -1;
    float MinHeight => -1;
    float PreferredHeight => -1;
    float FlexibleHeight => -1;
    int Priority => 0;
}
