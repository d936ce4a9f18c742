using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Widgets.Items;

/// Paints the frame of a thing in the colour of its rarity.
public sealed class UiItemFrameRarityColor : Component
{
    [Authored] public Graphic m_frame;

    /// What has none counts as common.
    public void SetRarity(UiRarity rarity) => m_frame.Color = Theme.Of(rarity == UiRarity.Invalid ? UiRarity.Common : rarity);
}
