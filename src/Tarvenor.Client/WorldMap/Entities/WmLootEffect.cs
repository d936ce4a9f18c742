using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>A reward's icon or a text that rises above a tile and fades, and then returns to its pool.</summary>
public sealed class WmLootEffect : WmMarker
{
    /// <summary>The rise is authored as the step of one frame at this rate.</summary>
    const float AUTHORED_FRAME_RATE = 60;

    /// <summary>By the seconds since the firing: the upward step in tiles, and the opacity.</summary>
    [Authored] public Curve m_animation, m_alpha;
    [Authored] public float m_duration = 2;
    [Authored] public CanvasGroup m_canvas;
    [Authored] public UiIcon m_itemIcon;
    [Authored] public Text m_customText;

    IPoolMgr m_poolMgr;
    double m_runningSince;

    internal override bool GivesWay => false;

    /// <summary>Call it after the effect has been placed.</summary>
    public void Fire(IPoolMgr poolMgr, WmEntityChangeData change, float localHeightOffset)
    {
        m_poolMgr = poolMgr;
        m_runningSince = Time.Now;
        Position += new Vector3(0, localHeightOffset, 0);
        Transform.SetLast();
        m_canvas.Alpha = m_alpha.Evaluate(0);
        m_customText.Value = change.m_changeType == WmEntityChangeType.CustomText ? change.m_customText : "";
        m_itemIcon.SceneObject.SetActive(change.m_changeType == WmEntityChangeType.ResourceImageOnly && m_itemIcon.SetReward(change.m_category, change.m_type));
    }

    protected override void OnFrame()
    {
        float seconds = (float)(Time.Now - m_runningSince);
        if (seconds >= m_duration)
        {
            m_poolMgr.ReleaseLootEffect(this);
            return;
        }
        m_canvas.Alpha = m_alpha.Evaluate(seconds);
        Position += new Vector3(0, m_animation.Evaluate(seconds) * Time.Delta * AUTHORED_FRAME_RATE, 0);
    }
}
