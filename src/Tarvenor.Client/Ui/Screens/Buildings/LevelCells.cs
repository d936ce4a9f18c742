namespace Tarvenor.Ui.Screens.Buildings;

/// The cells of a row about a level. Headlines and levels use the same, so they stand below each other.
public sealed class LevelCells : Component
{
    [Authored] public Text m_level, m_power;
    [Authored] public Text[] m_numbers = [];
    /// Of the column that holds words.
    [Authored] public Text m_words;

    internal void Show(string level, IReadOnlyList<string> texts, string power, IReadOnlyList<LevelColumn> columns)
    {
        (m_level.Value, m_power.Value) = (level, power);
        int numbers = 0;
        m_words.SceneObject.SetActive(false);
        for (int i = 0; i < columns.Count; i++)
        {
            var cell = columns[i].IsWide ? m_words : m_numbers[numbers++];
            cell.SceneObject.SetActive(true);
            cell.Value = texts[i];
        }
        for (int i = numbers; i < m_numbers.Length; i++) m_numbers[i].SceneObject.SetActive(false);
    }
}
