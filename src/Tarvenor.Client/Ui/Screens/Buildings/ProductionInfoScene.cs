/*
 * Adds to the building panel what a building with stores needs: production with a sign for upkeep,
 * a section with stock bars, the protected amount, a hint and a banner for full stores. AddView
 * makes these parts and hands them to UiResourceBuilding, which it returns as the view.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// Builds the panel of a building that makes or keeps resources.
[SceneBuilder("Dialog.ProductionInfo")]
class ProductionInfoScene : BuildingInfoScene
{
    protected override UiBuildingInfo AddView(SceneObject screen, SceneObject details, SceneObject values)
    {
        const float sign = 20;
        const int lines = 2, resources = 2;
        var production = values.Stat("", "", "resource/m_food");
        var upkeep = production.SceneObject.Sign(Sign.Up, Theme.Positive, sign);
        // The sign is made after the parts of the stat. Taking the index of the value moves it in
        // front of the value instead of leaving it at the end.
        upkeep.Transform.SiblingIndex = production.Value.Transform.SiblingIndex;
        var indicator = upkeep.Add<UiUpkeepIndicator>(i => i.m_target = upkeep);

        var storage = details.Column(Theme.Tight, name: "Storage");
        storage.Section(UiTextTools.Localize("base.label.storage"));
        // The number of bars is fixed here by the constant, and the view gets them as an array in
        // the order in which they were made.
        StockBar[] bars = [.. Enumerable.Range(0, resources).Select(_ => Stock(storage))];
        var safe = BuildingParts.Effect(storage);
        (safe.Label.Value, safe.Picture!.Sprite) = (UiTextTools.Localize("base.label.protected"), Art.Glyph("symbol/lock"));
        string tip = $"{UiTextTools.Localize("base.ui.hint_prefix")} {UiTextTools.Localize("base.ui.ResearchDivinePowersToIncreaseProtectedAmount")}";
        var hint = storage.Lines(tip, Theme.Label, lines, name: "Hint");
        var full = details.Banner("symbol/warning", Theme.Warning, UiTextTools.Localize("base.label.store_full"), " ").Get<BannerPart>()!;
        return screen.Add<UiResourceBuilding>(r =>
        {
            (r.m_production, r.m_upkeepIndicator, r.m_containerStorage, r.m_storage) = (production, indicator, storage, bars);
            (r.m_protectedAmount, r.m_storageFull, r.m_hintContent) = (safe, full, hint);
        });
    }

    /// <summary>
    /// The icon keeps its fixed size, while the bar is flexible and takes up the width that is
    /// left.
    /// </summary>
    static StockBar Stock(SceneObject storage)
    {
        const float icon = 40;
        var line = storage.Line(Theme.Tight, name: "Stock");
        var picture = line.Icon("resource/m_food", icon);
        var bar = line.Bar(0, Theme.Turquoise400);
        bar.SceneObject.Flexible();
        return line.Add<StockBar>(s => (s.m_icon, s.m_bar) = (picture, bar));
    }

    protected override void Choose() => SampleCity.Choose(UiBuildingType.Farm);
}
