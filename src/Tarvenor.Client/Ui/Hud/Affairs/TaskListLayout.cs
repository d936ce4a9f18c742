namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Arranges the rows of the task list above its squares, whatever their order is.</summary>
sealed class TaskListLayout : FlowLayout
{
    protected override void CollectChildren()
    {
        base.CollectChildren();
        Children = [.. Children.OrderByDescending(static child => Layouts.Preferred(child, Axis.Horizontal))];
    }
}
