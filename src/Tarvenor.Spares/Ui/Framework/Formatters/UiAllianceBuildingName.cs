using Tarvenor.Rules;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Shows an alliance building's name after the tag of its owner.</summary>
public sealed class UiAllianceBuildingName : Component
{
    [Authored] public Text? m_alliance, m_name;
    /// <summary>If set, the formatters receive the texts instead.</summary>
    [Authored] public UiTextFormatter? m_allianceFormatter, m_nameFormatter;

    public void Set(string allianceTag, string buildingName)
    {
        SetAllianceText(allianceTag);
        SetNameText(buildingName);
    }

    public void SetAllianceText(string tag) => UiTextFormatterBase.Write(m_allianceFormatter, m_alliance, ForeignText.Clean(tag));
    public void SetNameText(string name) => UiTextFormatterBase.Write(m_nameFormatter, m_name, name);
}
