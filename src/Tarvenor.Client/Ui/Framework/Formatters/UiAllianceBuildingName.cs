using Tarvenor.Rules;

namespace Tarvenor.Ui.Framework.Formatters;

/// Names a building of an alliance, behind the tag of its owners.
public sealed class UiAllianceBuildingName : Component
{
    [Authored] public Text? m_alliance, m_name;
    /// Each gets the words in place of its text.
    [Authored] public UiTextFormatter? m_allianceFormatter, m_nameFormatter;

    public void Set(string allianceTag, string buildingName)
    {
        SetAllianceText(allianceTag);
        SetNameText(buildingName);
    }

    public void SetAllianceText(string tag) => UiTextFormatterBase.Write(m_allianceFormatter, m_alliance, ForeignText.Clean(tag));
    public void SetNameText(string name) => UiTextFormatterBase.Write(m_nameFormatter, m_name, name);
}
