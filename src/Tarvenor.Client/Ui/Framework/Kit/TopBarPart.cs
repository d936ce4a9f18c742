namespace Tarvenor.Ui.Framework.Kit;

/// The bar above a full screen. In narrow windows the leftmost resources are hidden to make room for the title.
public sealed class TopBarPart : Component
{
    /// The width that title and close button need, and the width of each resource.
    const float Taken = 560, Cell = 216;

    [field: Authored] public Text Title { get; set; }
    /// The screen's close button.
    [field: Authored] public ButtonPart Close { get; set; }
    [field: Authored] public List<Text> Amounts { get; set; } = [];

    protected override void OnEnabled() => OnRectChanged();
    protected override void OnRectChanged()
    {
        int room = (int)((SceneObject.Rect!.Size.X - Taken) / Cell);
        for (int i = 0; i < Amounts.Count; i++) Amounts[i].Transform.Parent!.Parent!.SceneObject.SetActive(i >= Amounts.Count - room);
    }
}
