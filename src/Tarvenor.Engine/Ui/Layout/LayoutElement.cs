/*
 * Holds limits that Layouts compares with those of other layout elements on the same object. Each
 * negative value is skipped on its own, so that limit comes from the other elements, while a
 * defined one wins over a layout group's by the default priority of 1.
 */
namespace Tarvenor.Engine;

/// <summary>Overrides the size limits of its rectangle, or excludes it from its parent's layout.</summary>
public class LayoutElement : Component, ILayoutElement
{
    /// <summary>
    /// Only has an effect while the component is enabled, and is read when the parent's layout
    /// collects its children.
    /// </summary>
    [field: Authored] public bool Ignore { get; set => Layouts.Change(this, ref field, value); }
    [field: Authored] public float MinWidth { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public float PreferredWidth { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public float FlexibleWidth { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public float MinHeight { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public float PreferredHeight { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public float FlexibleHeight { get; set => Layouts.Change(this, ref field, value); } = -1;
    [field: Authored] public int Priority { get; set => Layouts.Change(this, ref field, value); } = 1;
}
