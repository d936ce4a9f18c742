namespace Tarvenor.Ui.Screens.Temples;

/// <summary>The line from a power up to one that it depends on. The x positions are fractions of the tree's width.</summary>
/// <param name="ParentLevel">The level that the parent has; -1 if it was never researched.</param>
/// <param name="RequiredLevel">The parent level that the child's next level requires; -1 for none.</param>
public readonly record struct UiDivinePowerConnector(float ParentX, int ParentRow, float ChildX, int ChildRow, int ParentLevel, int RequiredLevel)
{
    public enum State
    {
        /// <summary>The parent has not been researched.</summary>
        Background = 0,
        /// <summary>The parent's level is too low.</summary>
        Blocked = 1,
        Active = 2,
    }

    public State FillState => ParentLevel >= RequiredLevel ? State.Active : ParentLevel < 0 ? State.Background : State.Blocked;
}
