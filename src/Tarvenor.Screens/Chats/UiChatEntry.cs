/*
 * Shows one ChatRow in a row object that UiChatList reuses while scrolling. The list calls Show
 * with a measured row and its distance from the top; Show fills the parts and Place arranges them,
 * the player's own messages on the right and others on the left. The context menu remembers the
 * message it is open for, so Show asks it whether this row has to be highlighted. A click on the
 * row or its text opens that menu.
 */
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Links;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>One chat message: the sender's portrait, and a bubble that opens the context menu.</summary>
public sealed class UiChatEntry : UiListEntry, IPointerClick
{
    [Authored] public FacePart m_face;
    [Authored] public SceneObject m_rankBadge;
    [Authored] public UiAllianceRankImage m_rank;
    [Authored] public Text m_vipLevel;
    [Authored] public Plate m_bubble;
    [Authored] public Image m_leftTail, m_rightTail;
    [Authored] public Text m_sender, m_time;
    [Authored] public UiLinkTextFormatter m_body;
    [Authored] public UiChatContextMenu m_contextMenu;

    internal ChatRow? Row { get; private set; }
    internal RectTransform Bubble => m_bubble.SceneObject.Rect!;

    /// <summary>
    /// Reads Row, so it may be used only after the first Show.
    /// </summary>
    bool IsOwn => Row!.Message.Type is UiChatMessageType.Player or UiChatMessageType.AutoPlayer;

    /// <param name="top">Distance from the list's upper edge.</param>
    internal void Show(ChatRow row, float top)
    {
        Row = row;
        var color = ChatColors.Of(row.Message.Type, row.Message.AutoType);
        bool hasFace = row.Message.Type != UiChatMessageType.SystemLocal;
        m_face.SceneObject.SetActive(hasFace);
        if (hasFace) ShowAuthor(row.Message.PlayerInfo, color);
        m_sender.Value = row.Name;
        m_sender.Color = color;
        m_time.Value = row.Time;
        m_body.Show(row.Body);
        // A local system message has no portrait. Its offset of 0 puts the bubble at the edge and
        // also tells Place to hide both tails.
        Place(top, hasFace ? ChatRow.FACE + Theme.Gap : 0);
        // Also clears the highlight that a reused row may have kept from its former message.
        SetSelected(m_contextMenu.Follows(this));
    }

    public void SetSelected(bool highlighted) => m_bubble.Look = Looks.Bubble(IsOwn, highlighted);

    public void OnPointerClick(PointerEvent e) => OpenContextMenu();

    protected override void OnWake()
    {
        base.OnWake();
        m_body.m_clickableText.OnTextClicked += OpenContextMenu;
    }

    void ShowAuthor(ChatPlayerInfo author, Color color)
    {
        // Ids below 1 fall back to avatar_1.
        m_face.Show($"avatar_{Math.Max(1, author.AvatarId)}", color);
        var rank = UiEnumHelper.Convert((Shr.AllianceRank)author.AllianceRank);
        m_rank.SetRank(rank);
        m_rankBadge.SetActive(rank != UiAllianceRank.Invalid);
        m_vipLevel.Value = author.VipLevel > 0 ? UiTextTools.GetVipLevelName(author.VipLevel) : "";
    }

    void OpenContextMenu() => m_contextMenu.Open(this);

    void Place(float top, float besideFace)
    {
        SceneObject.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -top), new(0, Row!.Height));
        // The upper right corner for own messages, the upper left for others. The bubble's offset
        // changes its sign accordingly, so that it always moves away from the portrait.
        var side = new Vector2(IsOwn ? 1 : 0, 1);
        m_face.SceneObject.Rect!.Hang(side, side, side, Vector2.Zero, new(ChatRow.FACE));
        Bubble.Hang(side, side, side, new(IsOwn ? -besideFace : besideFace, 0), Row.Bubble);
        m_leftTail.SceneObject.SetActive(besideFace > 0 && !IsOwn);
        m_rightTail.SceneObject.SetActive(besideFace > 0 && IsOwn);
    }
}
