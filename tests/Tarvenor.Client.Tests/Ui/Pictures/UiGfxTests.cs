using Tarvenor.Engine.Testing;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Pictures;

public sealed class UiGfxTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Everything_has_a_picture()
    {
        var missing = BuiltIn.Load<Sprite>("icons/item/icon_missing");
        Assert.NotNull(missing);
        IEnumerable<(string, Sprite?)> pictures =
        [
            .. Enum.GetValues<UiActionButtonType>().Where(t => t != UiActionButtonType.Invalid).Select(t => (t.ToString(), Button(t))),
            .. Enum.GetValues<UiResourceType>().Select(t => (t.ToString(), UiGfx.GetResourceIconPositive(t))),
            .. Enum.GetValues<AllianceBuildingUiState>().Select(t => (t.ToString(), UiGfx.GetAllianceBuildingStatusIcon(t))),
        ];
        Assert.Empty(pictures.Where(p => p.Item2 == null || p.Item2 == missing).Select(p => p.Item1));
    }

    static Sprite? Button(UiActionButtonType type) => UiGfx.GetActionButton(type, UiBuildingType.Invalid, out var sprite) ? sprite.m_pressed : null;

    [Fact]
    public void Ramps_end_in_their_last_colours()
    {
        Assert.Equal(UiGfx.GetCraftingMaterialQualityColor(0), UiGfx.GetCraftingMaterialQualityColor(1));
        Assert.Equal(UiGfx.GetPriceRangeColorLineA(99), Theme.Warning);
        Assert.Equal(UiGfx.GetScheduledEventLeagueColor(-1), Color.Black);
        Assert.False(UiGfx.GetActionButton((UiActionButtonType)23, UiBuildingType.Invalid, out _));
    }
}
