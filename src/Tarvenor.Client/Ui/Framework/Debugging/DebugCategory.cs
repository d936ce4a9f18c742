using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Framework.Debugging;

/// <summary>One section of the debug window. Its texts are for developers and are not translated.</summary>
public abstract class DebugCategory(string name)
{
    public string Name => name;
    public abstract DebugCategoryType Category { get; }

    /// <summary>Adds the section's controls to the window, each time that opens.</summary>
    public abstract void Build(SceneObject column);

    protected static void AddButtons(SceneObject column, params (string Caption, Action Clicked)[] buttons)
    {
        foreach (var row in buttons.Chunk(2))
        {
            var line = column.Shares(Theme.Button);
            foreach (var (caption, clicked) in row)
            {
                var button = line.Button(ButtonKind.DarkBlue, caption);
                button.SceneObject.Share();
                ((Button)button.Control).Clicked += clicked;
            }
        }
    }
}
