using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A panel with a title bar.</summary>
/// <param name="Head">The title bar; buttons added to it stand at its right end.</param>
/// <param name="Content">The column that holds the panel's content.</param>
public sealed record PanelPart(SceneObject Panel, SceneObject Head, Text Title, SceneObject Content)
{
    /// <summary>Hears clicks beside a modal panel.</summary>
    public ClickCatcher? Beside { get; init; }
}
