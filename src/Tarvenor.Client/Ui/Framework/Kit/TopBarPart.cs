namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The bar above a full screen. In narrow windows the leftmost resources are hidden to make room for the title.</summary>
public sealed class TopBarPart : Component
{
    /// <summary>The width that title and close button need, and the width of each resource.</summary>
    const float Taken = 560, Cell = 216;

    [field: Authored] public Text Title { get; set; }
    /// <summary>The screen's close button.</summary>
    [field: Authored] public ButtonPart Close { get; set; }
    [field: Authored] public List<Text> Amounts { get; set; } = [];

    protected override void OnEnabled() => OnRectChanged();
    protected override void OnRectChanged()
    {
        int room = (int)((SceneObject.Rect!.Size.X - Taken) / Cell);
        for (int i = 0; i < Amounts.Count; i++) Amounts[i].Transform.Parent!.Parent!.SceneObject.SetActive(i >= Amounts.Count - room);
    }
}
