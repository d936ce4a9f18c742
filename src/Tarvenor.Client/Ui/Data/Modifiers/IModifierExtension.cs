namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>Lets a screen ask "what if": leaves sources out, and adds modifiers that are not in force yet.</summary>
public interface IModifierExtension
{
    bool ShouldIgnore(long marchId, UiModifierSource source);
    /// <summary>After everything in force was added up.</summary>
    void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum);
}
