namespace Tarvenor.Engine;

/// <summary>Sets the sizes and positions of the children.</summary>
public interface ILayoutController
{
    void SetHorizontal();
    /// <summary>Called after all widths have been set.</summary>
    void SetVertical();
}
