namespace Tarvenor.Ui.Framework.Selections;

/// By what the player looks for alliances.
public sealed class AllianceSearchModel
{
    /// Trimmed.
    public string m_input = "";
    /// The id of a language.
    public string m_language = "";
}
