namespace Tarvenor.Engine;

/// Provides the size limits of a rectangle. −1 means undefined. The value with the highest priority is used, and the largest one for equal priorities.
public interface ILayoutElement
{
    /// Called before the widths are read. Only needed if they have to be calculated in advance.
    void CalculateHorizontal() { }
    /// Called before the heights are read, when all widths are set.
    void CalculateVertical() { }
    float MinWidth => -1;
    float PreferredWidth => -1;
    /// The share of the free space.
    float FlexibleWidth => -1;
    float MinHeight => -1;
    float PreferredHeight => -1;
    float FlexibleHeight => -1;
    int Priority => 0;
}
