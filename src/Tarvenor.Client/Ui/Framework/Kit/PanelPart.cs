namespace Tarvenor.Ui.Framework.Kit;

/// A panel with a head.
/// <param name="Head">For buttons at the right end of the title.</param>
/// <param name="Content">Holds what the panel is about, one below the other.</param>
public sealed record PanelPart(SceneObject Panel, SceneObject Head, Text Title, SceneObject Content);
