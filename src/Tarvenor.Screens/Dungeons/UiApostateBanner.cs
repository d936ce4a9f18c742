/*
 * Draws the selected dungeon's apostates into a fixed row of icons and writes the number of living
 * ones above. Each update, at least one per second, derives the number of slots and of defeated
 * apostates from the counts. A negative count of living apostates means that no details are known
 * yet.
 */
using Tarvenor.Model.Dungeons;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>The apostates of the selected dungeon as a line of pictures: first the defeated ones, then the living.</summary>
public sealed class UiApostateBanner : UiServerDrivenView
{
    [Authored] public Text m_headline;
    [Authored] public UiButton m_clickArea;
    [Authored] public UiApostateIcon[] m_icons = [];

    [Inject] public DungeonInfoDataModel DungeonInfoDataModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var dungeons = Data.DungeonDataProvider;
        int living = dungeons.GetApostateCount();
        // Never more than the icons there are. Without information on the dungeon, all of them are
        // used.
        int slots = Math.Min(m_icons.Length, DungeonInfoDataModel.GetDungeonInfo(dungeons.GetId())?.apostates.Count ?? m_icons.Length);
        // With 5 slots and 3 living, 2 are defeated: icons 0 and 1 are disabled, and icons 2 to 4
        // show the living apostates 0 to 2.
        int defeated = Math.Max(0, slots - living);
        for (int i = 0; i < m_icons.Length; i++)
        {
            m_icons[i].SceneObject.SetActive(i < slots);
            if (living < 0) m_icons[i].SetNoDetailsYet();
            else m_icons[i].SetDisabled(i < defeated);
            // The index is negative for the defeated, and an icon gets a picture only if there is
            // data.
            if (dungeons.GetSelectedApostateData(i - defeated, out var apostate, out _, out _)) m_icons[i].SetData(apostate.Icon);
        }
        m_headline.Value = living < 0 ? "" : $"{living} {UiTextTools.Localize("base.dungeons.dialog_banner_headline_2", useCache: false, living)}";
        m_headline.Color = living == 1 ? Theme.Warning : Theme.Mist400;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TooltipTrigger.AddTo(m_clickArea, () => ToolTip?.Open("POSSIBLE_APOSTATE_LOOT_REWARD"));
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.DungeonInfoData);
    }
}
