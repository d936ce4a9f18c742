using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>A piece of gear with its icon, its name, and the guardian that it is bound to.</summary>
public sealed class GearHeaderComponent : UiView
{
    [Authored] public Graphic[] m_rarityDecorations = [];
    [Authored] public Text? m_name, m_boundToGuardian;
    [Authored] public UiSkin? m_nameFontSkin;
    /// <summary>The style shows whether the piece is bound.</summary>
    [Authored] public UiStyleSelector? m_styleSelector;
    [Authored] public GearIconComponent m_icon;

    /// <param name="uniqueGuardianId">0 for an unbound piece.</param>
    public void UpdateContent(long uniqueGuardianId, GuardianGearDefinitionData gear, bool isLocked, bool showBoundState)
    {
        m_boundToGuardian?.SceneObject.SetActive(showBoundState);
        m_name?.Value = UiTextTools.GetGuardianGearName(gear.GroupId);
        if (showBoundState) SetBoundToGuardian(uniqueGuardianId);
        foreach (var decoration in m_rarityDecorations) decoration.Color = GuardianGearGfxManager.GetCraftingGearRarityColor(gear.Rarity);
        m_nameFontSkin?.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityTitleSmallFontStyle(gear.Rarity));
        m_icon.UpdateContent(gear, isLocked);
    }

    /// <summary>Returns a text such as "Bound to Korrash".</summary>
    public static string GetBoundText(long uniqueGuardianId) => uniqueGuardianId == 0
        ? UiTextTools.Localize("base.guardian_gear.unbound")
        : UiTextTools.GetBoundToGuardian(Data.GuardianDataProvider.GetGuardianName(uniqueGuardianId));

    void SetBoundToGuardian(long uniqueGuardianId)
    {
        m_styleSelector?.SetType(uniqueGuardianId == 0 ? UiStyleType.Disabled : UiStyleType.Default);
        m_boundToGuardian?.Value = GetBoundText(uniqueGuardianId);
    }
}
