namespace Tarvenor.Engine;

/// Gives sizes and places to its own rectangle or to those below it.
public interface ILayoutController
{
    void SetHorizontal();
    void SetVertical();
}
