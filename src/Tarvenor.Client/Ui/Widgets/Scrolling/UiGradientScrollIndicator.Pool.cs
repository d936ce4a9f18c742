/*
 * Lends out gradients for the ends of scroll views and takes them back for reuse. RequestPair
 * picks two edges by the scroll axis and gets each gradient from a pool or, if that has none, by
 * cloning a template. ReleaseGradient deactivates a gradient and puts it back. The pools are
 * static, so they are emptied through Statics.OnReset.
 */
using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>The pool of gradients, which all lists share.</summary>
public sealed partial class UiGradientScrollIndicator
{
    /// <summary>
    /// The key is the template's instance id, so an override mapping with its own templates gets
    /// its own pools. Taking a gradient out removes it from its list.
    /// </summary>
    static readonly Dictionary<int, List<UiGradientScrollIndicator>> m_gradientPools = [];

    static UiGradientScrollIndicator() => Statics.OnReset(m_gradientPools.Clear);

    /// <summary>Tells copies of one template from those of another.</summary>
    public int PrefabHash { get; private set; }

    /// <summary>Gradients for both ends of the scroll axis; null if there are no templates.</summary>
    public static (UiGradientScrollIndicator? Start, UiGradientScrollIndicator? End) RequestPair(ScrollView view,
        RectTransform? parent, UiMappingGradientAlignmentToPrefab? overridePrefabMapping)
    {
        // A view without a viewport gets its own rectangle as one. This change stays on the view,
        // and the viewport also serves as parent if none is given.
        view.Viewport = view.Viewport.OrNone() ?? view.SceneObject.Rect;
        var (start, end) = view.Vertical ? (GradientAlignment.Top, GradientAlignment.Bottom) : (GradientAlignment.Left, GradientAlignment.Right);
        return (Watch(start), Watch(end));

        UiGradientScrollIndicator? Watch(GradientAlignment alignment)
        {
            var gradient = RequestGradient(alignment, parent.OrNone() ?? view.Viewport!, overridePrefabMapping);
            gradient?.Initialize(view);
            return gradient;
        }
    }

    public static UiGradientScrollIndicator? RequestGradient(GradientAlignment alignment, Transform parent,
        UiMappingGradientAlignmentToPrefab? overridePrefabMapping)
    {
        if (GetOrInstantiateGradientInstance(alignment, parent, overridePrefabMapping) is not { } gradient) return null;
        // A pooled gradient may still hang under the view that used it last.
        if (gradient.Transform.Parent != parent) gradient.Transform.SetParent(parent, keepWorld: false);
        gradient.Transform.SetLast();
        gradient.SceneObject.SetActive(true);
        return gradient;
    }

    public static void ReleaseGradient(UiGradientScrollIndicator? gradient)
    {
        // Accepts null, which RequestPair returns for an edge without a template.
        if (!gradient.Exists()) return;
        gradient!.SceneObject.SetActive(false);
        if (!m_gradientPools.TryGetValue(gradient.PrefabHash, out var pool)) m_gradientPools[gradient.PrefabHash] = pool = [];
        pool.Add(gradient);
    }

    /// <summary>
    /// Keeps a pooled gradient from being handed out again.
    /// </summary>
    public static void RemoveGradient(UiGradientScrollIndicator gradient)
    {
        if (m_gradientPools.TryGetValue(gradient.PrefabHash, out var pool)) pool.Remove(gradient);
    }

    static UiGradientScrollIndicator? GetOrInstantiateGradientInstance(GradientAlignment alignment,
        Transform parent, UiMappingGradientAlignmentToPrefab? overridePrefabMapping)
    {
        // An override replaces the shared table entirely: an edge missing from it yields null,
        // with no second lookup.
        var table = overridePrefabMapping ?? GlobalAssets.Instance?.ScrollGradientIndicatorMapping;
        if (table?.GetValue(alignment) is not { } template) return null;
        UiGradientScrollIndicator gradient;
        if (m_gradientPools.TryGetValue(template.InstanceId, out var pool) && pool.Count > 0)
        {
            gradient = pool[^1];
            pool.RemoveAt(pool.Count - 1);
        }
        else
        {
            gradient = Life.Clone(template, parent);
        }
        (gradient.AnimationMode, gradient.PrefabHash) = (table.AnimationMode, template.InstanceId);
        return gradient;
    }
}
