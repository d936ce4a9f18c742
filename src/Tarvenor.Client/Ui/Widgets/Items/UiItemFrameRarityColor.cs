using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Widgets.Items;

/// Colours a frame by rarity.
public sealed class UiItemFrameRarityColor : Component
{
    [Authored] public Graphic m_frame;

    /// Things without a rarity count as common.
    public void SetRarity(UiRarity rarity) => m_frame.Color = Theme.Of(rarity == UiRarity.Invalid ? UiRarity.Common : rarity);
}
