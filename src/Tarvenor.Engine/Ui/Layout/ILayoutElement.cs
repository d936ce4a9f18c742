namespace Tarvenor.Engine;

/// <summary>Provides the size limits of a rectangle. −1 means undefined.
/// The value with the highest priority is used, and the largest one for equal priorities.</summary>
public interface ILayoutElement
{
    /// <summary>Called before the widths are read. Only needed if they have to be calculated in advance.</summary>
    void CalculateHorizontal() { }
    /// <summary>Called before the heights are read, when all widths are set.</summary>
    void CalculateVertical() { }
    float MinWidth => -1;
    float PreferredWidth => -1;
    /// <summary>The share of the free space.</summary>
    float FlexibleWidth => -1;
    float MinHeight => -1;
    float PreferredHeight => -1;
    float FlexibleHeight => -1;
    int Priority => 0;
}
