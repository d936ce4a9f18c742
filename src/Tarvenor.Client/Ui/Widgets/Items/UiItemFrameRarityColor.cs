using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>Colours a frame by rarity.</summary>
public sealed class UiItemFrameRarityColor : Component
{
    [Authored] public Graphic m_frame;

    /// <summary>Things without a rarity count as common.</summary>
    public void SetRarity(UiRarity rarity) => m_frame.Color = Theme.Of(rarity == UiRarity.Invalid ? UiRarity.Common : rarity);
}
