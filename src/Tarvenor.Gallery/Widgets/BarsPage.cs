/*
 * Shows progress bars and icons in three columns. Fill asks for the texts and loads the asset
 * bundles before it builds anything, then gives each column to one method. Purposes and Colours
 * walk through enums, so new members show up by themselves, with values computed from the member's
 * number. Others sets up a ratio bar, a plain bar and icons by hand.
 */
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Gallery.Kit;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Bars for every purpose, in every colour, and icons that are told what to show.</summary>
[SceneBuilder("Gallery.ProgressBars")]
sealed class BarsPage() : KitPage("Progress")
{
    static readonly UiIcon.DataType[] s_icons =
    [
        UiIcon.DataType.Duration, UiIcon.DataType.Upkeep, UiIcon.DataType.BuildingLevel, UiIcon.DataType.Heal,
        UiIcon.DataType.TotalTroopAmount, UiIcon.DataType.ConstructionPoints,
    ];

    protected override void Fill(SceneObject page)
    {
        SceneTexts.Need();
        AssetBundleHelper.LoadAllNow();
        var columns = page.Shares(900, Theme.Pad);
        Purposes(columns.Column().Share());
        Colours(columns.Column().Share());
        Others(columns.Column().Share());
    }

    static void Purposes(SceneObject column)
    {
        column.Section("For every purpose");
        foreach (var type in Enum.GetValues<UiGenericProgressBar.ProgressAppearanceType>())
        {
            // None is no purpose of its own; Colours uses it as the neutral look for its bars.
            if (type == UiGenericProgressBar.ProgressAppearanceType.None) continue;
            column.Text(type.ToString(), Theme.Small);
            // The number of the type spreads the fill: type 1 gives 1940 of 7200, about 27
            // percent, and each step adds about 7 more. Up to 11 the value stays below the
            // maximum.
            column.ProgressBar(type).Add<SampleProgress>(p => (p.Remaining, p.Maximum) = (1440 + 500 * (int)type, 7200));
        }
    }

    static void Colours(SceneObject column)
    {
        column.Section("In every colour");
        foreach (var color in Enum.GetValues<UiGenericProgressBar.Color>())
            column.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.None).Add<SampleProgress>(p =>
            {
                // Steps of 7 from 5 make neighbouring bars differ in length too; the value stays
                // within 100 up to colour number 13.
                p.Remaining = 5 + (int)color * 7;
                p.Maximum = 100;
                p.Color = color;
            });
    }

    static void Others(SceneObject column)
    {
        column.Section("Shares of a whole");
        var whole = column.Box("Shares").Sized(height: 32);
        whole.Plate(Looks.Trough);
        Color[] colors = [Theme.Positive, Theme.Warning, Theme.Negative];
        var fills = colors.Select(c =>
        {
            var fill = whole.Box("Share");
            fill.Plate(Looks.BarFill(c, thin: false));
            // ToArray below matters because Select is lazy: without it, each later pass over fills
            // would build new boxes. The labels are fixed for the same reason.
            return fill;
        }).ToArray();
        var labels = fills.Select(f => f.Text("", Theme.Strong, Align.MiddleCenter)).ToArray();
        foreach (var label in labels) label.SceneObject.Rect!.Stretch(4, 0, 4, 0);
        // The callback assigns fills and labels before Set uses them. Fills, labels, shares and
        // amounts go by position, and 1200, 480 and 720 of 2400 match 0.5, 0.2 and 0.3.
        whole.Add<UiRatioBar>(b =>
        {
            b.m_fills = [.. fills.Select(f => f.Rect!)];
            b.m_optionalPercentageNumbers = labels;
        }).Set([0.5f, 0.2f, 0.3f], [1200, 480, 720]);

        column.Section("Plain");
        var plain = column.Bar(0, Theme.Gold400, thin: true);
        plain.Add<UiSimpleProgressBar>(b => b.m_bar = plain).SetProgress(0.4f);

        column.Section("Icons");
        var icons = column.Line();
        foreach (var type in s_icons) icons.GameIcon(56, type);
        var things = column.Line();
        things.GameIcon(72).Set(UiResourceType.Gold);
        things.GameIcon(72).Set(UiBuildingType.Palace);
        things.GameIcon(72).SetTroop(UiTroopId.TROOP_T2_DEFENDER);
        things.GameIcon(72).SetBoostCategory(UiBoostCategory.WAR);
        things.GameIcon(72).SetScheduledEventLeague(3);
        var more = column.Line();
        more.GameIcon(72).SetModifier(UiModifierTarget.BrickProduction);
        more.GameIcon(72).SetGuardian("MONSTER_HEALER_PHOENIX");
        more.GameIcon(72).SetItem("ITEM_SPEEDUP_3600");
        more.GameIcon(72).SetFarmingGround(UiResourceType.Food);
        // A name that is meant to match no item, to show what the icon does then.
        more.GameIcon(72).SetItem("There is none");
        column.Section("A building");
        // The icon starts with the picture for missing items, and the component is then told the
        // building type and level.
        column.Line().Icon("item/icon_missing", 160).Add<UiBuildingImage>(b =>
        {
            b.m_type = UiBuildingType.Barracks;
            b.m_level = 8;
        });
    }
}
