namespace Tarvenor.Engine;

/// Sets the sizes and positions of the children.
public interface ILayoutController
{
    void SetHorizontal();
    /// Called after all widths have been set.
    void SetVertical();
}
