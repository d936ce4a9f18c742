/*
 * Switches scene objects on or off by walking the parallel key and value lists directly, without
 * the dictionary of the base class. Activate serves one key and ActivateAll the whole table. Both
 * treat the default component separately, because it is stored outside the lists.
 */
using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>Shows the component that belongs to a key, and hides the others.</summary>
public class UiMappingToScenelet<A, B> : UiMapping<A, B> where A : notnull where B : Component
{
    /// <summary>Uses the default component if the key is not listed.</summary>
    public void Activate(A key, bool activate, bool deactivateOthers)
    {
        B? match = null;
        for (int i = 0; i < m_valList.Length; i++)
        {
            if (EqualityComparer<A>.Default.Equals(m_keyList[i], key))
            {
                // Remembered so that the same component, listed again under a later key, is not
                // hidden by deactivateOthers.
                match = m_valList[i];
                match.SceneObject.SetActive(activate);
            }
            else if (deactivateOthers && m_valList[i] != match) m_valList[i].SceneObject.SetActive(false);
        }
        if (m_optionalDefaultValue.OrNone() is not { } fallback) return;
        if (match == null) fallback.SceneObject.SetActive(activate);
        else if (deactivateOthers && match != fallback) fallback.SceneObject.SetActive(false);
    }

    public void ActivateAll(bool activate)
    {
        foreach (var value in m_valList) value.SceneObject.SetActive(activate);
        m_optionalDefaultValue.SetSafeActive(activate);
    }
}
