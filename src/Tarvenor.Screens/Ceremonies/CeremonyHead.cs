using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Ceremonies;

/// <summary>The picture of a ceremony, its name in the colour of its rarity, and the worship that it brings.</summary>
public sealed class CeremonyHead : Component
{
    [Authored] public UiIcon m_icon;
    [Authored] public UiCeremonyValue m_name, m_outcome;
    [Authored] public Text m_rarity;
    [Authored] public Image m_worship;

    /// <summary>Adds the picture and the texts to a line. The texts take the width that the line has left.</summary>
    public static CeremonyHead Build(SceneObject line, float picture)
    {
        var icon = line.GameIcon(picture, UiIcon.DataType.Ceremony);
        var texts = line.Column(0, name: "Texts").Flexible();
        var name = texts.Text("", Theme.Heading, name: "Name");
        var second = texts.Line(Theme.Tight, name: "Outcome");
        var worship = second.Glyph(Art.Of(UiResourceType.Worship), 28);
        var outcome = second.Text("", Theme.Value, name: "Worship");
        var rarity = second.Text("", Theme.Small, name: "Rarity");
        return line.Add<CeremonyHead>(head =>
        {
            head.m_icon = icon;
            head.m_name = name.Add<UiCeremonyValue>(value => value.m_dataType = UiCeremonyValue.DataType.Name);
            head.m_outcome = outcome.Add<UiCeremonyValue>(value => value.m_dataType = UiCeremonyValue.DataType.Outcome);
            head.m_rarity = rarity;
            head.m_worship = worship;
        });
    }

    public void Show(long id)
    {
        var ceremonies = UiView.Data.CeremoniesDataProvider;
        var rarity = (UiRarity)(ceremonies.GetQuality(id) + 1);
        if (m_name.SetCeremonyId(id)) m_icon.SetCeremony(ceremonies.GetLocaKey(id));
        m_outcome.SetCeremonyId(id);
        m_name.Get<Text>()!.Color = Theme.Of(rarity);
        m_rarity.Value = UiTextTools.GetLocalizedRarity(rarity);
    }

    /// <summary>Lets the worship fly to the top bar, unless the panel has been closed meanwhile.</summary>
    public void FlyWorship(long id)
    {
        if (!SceneObject.ActiveInHierarchy) return;
        UiView.ItemAnimator?.StartAddResourcesAnimation(UiResourceType.Worship, UiView.Data.CeremoniesDataProvider.GetAmount(id), m_worship.Transform, null, 0);
    }
}
