namespace Tarvenor.Core;

/// <summary>What the game does with scene objects beyond the engine's own means. Missing means null or destroyed.</summary>
public static class GameObjectEx
{
    /// <summary>From the last to the first. None may be missing.</summary>
    public static void Activate(this IReadOnlyList<SceneObject> things, bool active)
    {
        for (int i = things.Count - 1; i >= 0; i--) things[i].SetActive(active);
    }

    /// <summary>From the first to the last, passing over missing ones.</summary>
    public static void SetActiveAll(this SceneObject?[] things, bool active)
    {
        foreach (var thing in things) thing.SetSafeActive(active);
    }

    /// <summary>Does nothing if it is missing.</summary>
    public static void SetSafeActive(this SceneObject? thing, bool active) => thing.OrNone()?.SetActive(active);
    public static void SetSafeActive(this Component? component, bool active) => component.OrNone()?.SceneObject.SetActive(active);

    /// <summary>Ends the whole object. `Life.Destroy` would end the component alone.</summary>
    public static void Destroy(this Component component) => Life.Destroy(component.SceneObject);

    public static SceneObject? GetParent(this SceneObject? thing) => thing.OrNone()?.Transform.Parent?.SceneObject;
    public static SceneObject GetRoot(this SceneObject thing) => thing.Transform.Root.SceneObject;

    /// <summary>The nearest one first.</summary>
    public static List<SceneObject> GetAllParents(this SceneObject? thing)
    {
        var parents = new List<SceneObject>();
        for (var parent = thing.GetParent(); parent != null; parent = parent.GetParent()) parents.Add(parent);
        return parents;
    }

    /// <summary>Appends the object itself, then the tree of each child.</summary>
    public static void GetAllChildren(this SceneObject? thing, List<SceneObject> result)
    {
        if (thing.OrNone() is not { Transform: var transform }) return;
        result.Add(transform.SceneObject);
        for (int i = 0; i < transform.ChildCount; i++) transform.Child(i).SceneObject.GetAllChildren(result);
    }

    /// <summary>The first one of each object that has any.</summary>
    public static HashSet<T> GetComponentsInGameObjects<T>(this IEnumerable<SceneObject> things) where T : class =>
        [.. things.Select(thing => thing.Get<T>()).OfType<T>()];

    /// <summary>Passes over heirs of `T`.</summary>
    public static T? GetExplicitComponent<T>(this SceneObject thing) where T : Component
    {
        var all = new List<T>();
        thing.GetAll(all);
        return all.Find(component => component.GetType() == typeof(T));
    }

    /// <summary>The first one of all scenes.</summary>
    public static T? FindObjectOfTypeIncludeInactive<T>() where T : class
    {
        var roots = new List<SceneObject>();
        Life.AllRoots(roots);
        return roots.Select(root => root.GetInChildren<T>(inactive: true)).FirstOrDefault(found => found != null);
    }

    /// <summary>A copy of the template takes the place of the placeholder, which ends.</summary>
    public static T InstantiateAtPlaceholderPosition<T>(this T template, Transform placeholder) where T : Component
    {
        var made = Life.Clone(template, placeholder.Parent);
        var place = made.Transform;
        // before the position: new anchors would move it again
        if (placeholder is RectTransform from && place is RectTransform to)
        {
            to.AnchorMax = from.AnchorMax;
            to.AnchorMin = from.AnchorMin;
            to.Pivot = from.Pivot;
        }
        place.LocalRotation = placeholder.LocalRotation;
        place.LocalPosition = placeholder.LocalPosition;
        place.LocalScale = placeholder.LocalScale;
        placeholder.Destroy();
        return made;
    }
}
