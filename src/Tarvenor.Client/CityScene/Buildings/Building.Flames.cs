/*
 * Finds the flames among the model's children, shows them while burning time is left, and counts
 * that time down in a coroutine. When the model changes, ForgetFlames must run before
 * CheckActivateFlames, or the flames of the old model could be used again.
 */
using System.Collections;
using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// The flames while the city burns. They fade during their last second.
public sealed partial class Building
{
    public const string FLAMES_TAG = "Flames";

    static readonly int s_tint = Shader.Id("_TintColor");

    readonly List<Renderer> m_flameRenderers = [];
    Routine? m_burnCo;

    /// Seconds.
    internal float m_burningTimeLeft;

    public SceneObject? Flames { get; private set; }

    /// Must be called after `m_burningTimeLeft` has been changed.
    public void CheckActivateFlames() => ModelAsync?.WhenLoaded(loaded => CheckActivateFlamesWhenLoaded(loaded.Asset));

    void CheckActivateFlamesWhenLoaded(SceneObject? model)
    {
        bool burns = m_burningTimeLeft > 0;
        if (!Flames.Exists()) FindFlames(model);
        if (Flames.OrNone() is not { } flames) return;
        flames.SetActive(burns);
        if (burns) StartBurnCoroutine();
    }

    void FindFlames(SceneObject? model)
    {
        // Only direct children are searched, and the first match wins. A null model makes the
        // comparison false, so the loop is skipped.
        for (int i = 0; i < model?.Transform.ChildCount && !Flames.Exists(); i++)
            if (model.Transform.Child(i).SceneObject is { Tag: FLAMES_TAG } found) Flames = found;
        if (Flames.OrNone() is not { } flames) return;
        for (int i = 0; i < flames.Transform.ChildCount; i++)
            if (flames.Transform.Child(i).Get<Renderer>() is { } renderer) m_flameRenderers.Add(renderer);
    }

    /// <summary>
    /// The list is cleared too, because FindFlames only appends to it.
    /// </summary>
    void ForgetFlames()
    {
        Flames = null;
        m_flameRenderers.Clear();
    }

    void StartBurnCoroutine()
    {
        // Two running coroutines would both subtract the frame time, and the fire would go out too
        // early.
        StopCoroutine(m_burnCo);
        m_burnCo = StartCoroutine(Burn());
    }

    IEnumerator Burn()
    {
        for (; m_burningTimeLeft > 1; m_burningTimeLeft -= Time.Delta) yield return null;
        while (m_burningTimeLeft > 0)
        {
            m_burningTimeLeft -= Time.Delta;
            // The last step can go below zero: 0.01 less 0.016 is tinted as 0.
            Tint(Math.Max(0, m_burningTimeLeft));
            yield return null;
            if (m_burningTimeLeft > 1) yield break;         // the city was set on fire again
        }
        // The next fire is not tinted before its last second, so full brightness must be restored
        // here.
        Tint(1);
        Flames.SetSafeActive(false);
        m_burnCo = null;
    }

    /// The material is shared by the flames of all buildings.
    void Tint(float light)
    {
        foreach (var renderer in m_flameRenderers) renderer.SharedMaterial?.Set(s_tint, new Color(light, light, light, light));
    }
}
