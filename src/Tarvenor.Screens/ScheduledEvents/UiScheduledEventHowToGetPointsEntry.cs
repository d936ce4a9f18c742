/*
 * One row type serves as headline or as content, depending on which Initialize method is called.
 * InitializeHeadline shows the headline and records the mode that the go-to button acts on. The
 * other methods all pass through ShowContent, which resets the row and leaves one of three
 * pictures visible. Details such as the tier or a special name colour are applied after that call.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A row with the points for one deed, or the headline of a group of deeds.</summary>
public sealed partial class UiScheduledEventHowToGetPointsEntry : UiListEntry
{
    /// <summary>
    /// The member names are part of the localisation keys, so renaming one changes the key that
    /// InitializeHeadline looks up.
    /// </summary>
    public enum HeadlineMode
    {
        Invalid = -1,
        Resource = 0,
        KingdomConstruct = 1,
        KingdomUpgrade = 2,
        KingdomResearch = 3,
        Monster = 4,
        Material = 5,
        TrainTroops = 6,
        BuildFortifications = 7,
        CreateUndead = 8,
        KillTroops = 9,
        DestroyFortifications = 10,
        KillUndead = 11,
    }

    const string LOCAKEYS = "base.scheduled_event_how_to_get_points";

    /// <summary>
    /// Stays Invalid for content rows, which keeps OnGoToClick from leading anywhere.
    /// </summary>
    HeadlineMode m_headlineMode = HeadlineMode.Invalid;

    [Authored] public SceneObject m_headlineContainer, m_contentContainer;
    [Authored] public Text m_headline, m_name, m_points;
    [Authored] public UiButton m_goToButton;
    [Authored] public UiIcon m_resourceIcon;
    /// <summary>Used for buildings, research, beasts and materials.</summary>
    [Authored] public Image m_picture;
    [Authored] public UiTierLevelFrame m_troopTierLevelFrame;

    public void InitializeHeadline(HeadlineMode mode)
    {
        m_headlineMode = mode;
        m_headlineContainer.SetActive(true);
        m_contentContainer.SetActive(false);
        // The mode's name goes into the key unchanged, capitals included: KillTroops looks up
        // "headline_KillTroops".
        m_headline.Value = UiTextTools.Localize(LOCAKEYS, $"headline_{mode}", useCache: false);
    }

    public void InitializeResource(UiResourceType type)
    {
        ShowContent(m_resourceIcon.SceneObject, UiTextTools.GetResourceTypeName(type), Data.ScheduledEventDataProvider.GetPointsForResource(type));
        m_resourceIcon.Set(type);
    }

    public void InitializeKingdom(UiEconomyType type)
    {
        // Research takes the default arm. Construction and upgrade have texts of their own but
        // share the palace picture.
        string name = type switch
        {
            UiEconomyType.Build => "kingdom_construct",
            UiEconomyType.Upgrade => "kingdom_upgrade",
            _ => "kingdom_research",
        };
        ShowPicture(type == UiEconomyType.Research ? "building/Library" : "building/Palace", Localize(name),
            Data.ScheduledEventDataProvider.GetPointsForEconomyType(type));
    }

    public void InitializeMonster(int level) => ShowPicture("action/m_watchtowerModeMonsters", UiTextTools.Fill($"{LOCAKEYS}.beast_lvl", level),
        Data.ScheduledEventDataProvider.GetPointsForMonsterLevel(level));

    public void InitializeMaterial(UiGuardianRarity rarity)
    {
        ShowPicture("action/m_inventoryCategoryChest", Localize($"material_{rarity.ToString().ToLowerInvariant()}"),
            Data.ScheduledEventDataProvider.GetPointsForGuardianRarity(rarity));
        // Must follow ShowPicture, which sets the name back to the body colour.
        m_name.Color = Theme.Accents[rarity.ToString()];
    }

    public void InitializeTroop(int tier, UiTroopCategory category, bool forTraining)
    {
        var events = Data.ScheduledEventDataProvider;
        // Fortifications and mortal troops share one name each across the tiers and are told apart
        // by the tier frame. The remaining category takes the name of the undead troop of that
        // tier.
        string name = category switch
        {
            UiTroopCategory.Fortification => Localize("fortification"),
            UiTroopCategory.Mortal => Localize("troop"),
            _ => UiTextTools.GetTroopType(Data.TroopDataProvider.GetTroopId(UiTroopAttribute.Undead, tier)),
        };
        // The same row serves both uses; forTraining decides whether the points for training or
        // for killing are shown.
        ShowContent(m_troopTierLevelFrame.SceneObject, name,
            forTraining ? events.GetPointsForTroopTrain(category, tier) : events.GetPointsForTroopKill(category, tier));
        m_troopTierLevelFrame.Tier = tier;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_goToButton.SetClickCallback(OnGoToClick);
    }

    static string Localize(string key) => UiTextTools.Localize(LOCAKEYS, key, useCache: true);

    void ShowPicture(string icon, string name, int points)
    {
        // The image is shown and hidden through its parent, so the image must have one.
        // ShowContent compares against this same parent object.
        ShowContent(m_picture.Transform.Parent!.SceneObject, name, points);
        m_picture.Sprite = Art.Icon(icon);
    }

    void ShowContent(SceneObject picture, string name, int points)
    {
        // Clears what an earlier use as a headline may have left, above all the mode, which would
        // keep the button's action alive.
        m_headlineMode = HeadlineMode.Invalid;
        m_headlineContainer.SetActive(false);
        m_contentContainer.SetActive(true);
        // Exactly the picture passed in stays on. It must be one of these three objects, or the
        // row shows none.
        foreach (var other in new[] { m_resourceIcon.SceneObject, m_picture.Transform.Parent!.SceneObject, m_troopTierLevelFrame.SceneObject })
            other.SetActive(other == picture);
        m_name.Value = name;
        // Undoes the rarity colour that InitializeMaterial may have given the row.
        m_name.Color = Theme.Body.Color;
        m_points.Value = UiTextTools.Fill($"{LOCAKEYS}.points", UiTextTools.FormatResourceValue((long)points));
    }
}
