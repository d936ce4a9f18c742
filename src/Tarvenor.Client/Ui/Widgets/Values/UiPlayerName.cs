using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows a player's alliance tag, a separator and the name. Holding the name copies it.</summary>
public sealed class UiPlayerName : Component
{
    const int TAG_MAX_CHARS = 4, NAME_BATCH_MAX_CHARS = 7;

    [Authored] public Text m_alliance, m_name;
    /// <summary>If set, the texts are written through these.</summary>
    [Authored] public UiTextFormatter? m_allianceFormatter, m_nameFormatter;
    [Authored] public SceneObject m_separator;

    /// <summary>Clones of `m_name` for the batches after the first.</summary>
    readonly List<Text> m_nameTexts = [];
    string? m_currentName;

    public void Set(UiPlayerInfo player) => Set(player.allianceTag, player.name ?? "");
    public void Set(IPlayerDataProvider ownPlayer) => Set(ownPlayer.GetAllianceTag(), ownPlayer.GetName());

    public void Set(string? allianceTag, string playerName)
    {
        string tag = allianceTag ?? "";
        m_alliance.SceneObject.SetActive(tag.Length > 0);
        m_separator.SetActive(tag.Length > 0);
        if (tag.Length > 0) SetAllianceText(tag[..Math.Min(tag.Length, TAG_MAX_CHARS)]);
        SetName(playerName);
    }

    public void SetAllianceText(string text) => UiTextFormatterBase.Write(m_allianceFormatter, m_alliance, text);
    public void SetNameText(string text) => UiTextFormatterBase.Write(m_nameFormatter, m_name, text);

    /// <summary>A name that is drawn as a mesh in the 3D scene is split into short texts, whose meshes are small enough to be batched.</summary>
    public void SetName(string name)
    {
        if (name == m_currentName) return;
        m_currentName = name;
        var batches = m_name.Get<UiToMeshConverter>() == null ? [name] : Split(name);
        SetNameText(batches[0]);
        while (m_nameTexts.Count < batches.Length - 1) m_nameTexts.Add(UiBehaviour.CloneScenode(m_name));
        for (int i = 0; i < m_nameTexts.Count; i++)
        {
            bool isUsed = i + 1 < batches.Length;
            m_nameTexts[i].SceneObject.SetActive(isUsed);
            if (isUsed) m_nameTexts[i].Value = batches[i + 1];
        }
    }

    protected override void OnFirstFrame()
    {
        if (m_separator.Get<Text>() is { } separator) separator.Value = " | ";
        var copy = (m_nameFormatter?.SceneObject ?? m_name.SceneObject).GetOrAdd<UiCopyTextToClipboard>();
        if (m_nameFormatter != null) copy.m_textFormatter = m_nameFormatter;
        else copy.m_text = m_name;
    }

    /// <summary>Gives the later batches the style of the first.</summary>
    protected override void OnLateFrame()
    {
        if (m_nameTexts.Count == 0 || m_name.Get<UiSkin>() is not { } skin) return;
        foreach (var text in m_nameTexts)
            if (text.Get<UiSkin>() is { } other && other.m_style != skin.m_style) other.SetStyle(skin.m_style);
    }

    /// <summary>Never splits a surrogate pair.</summary>
    static string[] Split(string name) =>
        name.Length == 0 ? [name] : [.. name.EnumerateRunes().Chunk(NAME_BATCH_MAX_CHARS).Select(batch => string.Concat(batch))];
}
