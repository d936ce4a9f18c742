using Tarvenor.Services.Logging;

namespace Tarvenor.Ui.Widgets.VertexData;

/// <summary>Which extra vertex data a graphic's material asks for.</summary>
public sealed class ShaderFeatures
{
    static readonly string[] s_keywords = Enum.GetNames<ShaderKeywords>()[..(int)ShaderKeywords.Count];
    static readonly int[] s_properties = Array.ConvertAll(s_keywords, keyword => Shader.Id("_" + keyword));

    readonly bool[] m_switches = new bool[s_keywords.Length];

    public bool this[ShaderKeywords feature] => m_switches[(int)feature];

    /// <summary>Reads the material's switches and sets its keywords to match. A material that lacks a switch is reported, and `caller` is disabled.</summary>
    public void PrepareMaterialData(Material material, Component caller)
    {
        GetShaderCompileDirectiveProperties(material, caller);
        SetShaderCompileDirectiveProperties(material);
    }

    void GetShaderCompileDirectiveProperties(Material material, Component caller)
    {
        for (int i = 0; i < s_properties.Length; i++)
        {
            if (!material.Has(s_properties[i]))
            {
                Logger.Error(caller.SceneObject, $"Material {material.Name} , using shader {material.Shader.Name} has a missing Property: _{s_keywords[i]}\n"
                    + $"Component on Gameobject {caller.SceneObject.Name} will be disabled");
                caller.Enabled = false;
                return;
            }
            m_switches[i] = material.GetFloat(s_properties[i]) > 0;
        }
    }

    void SetShaderCompileDirectiveProperties(Material material)
    {
        for (int i = 0; i < s_keywords.Length; i++) material.Keyword(s_keywords[i], m_switches[i]);
    }
}
