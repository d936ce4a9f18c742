/*
 * Builds both kinds of flag from one template, telling them apart by the asset path. The cloth
 * starts with the war material, and FlagNumber receives all four materials along with the kind of
 * flag.
 */
using Tarvenor.CityScene.Buildings;

namespace Tarvenor.CityScene.Templates;

/// <summary>The flag with a building's level. Buildings that every city has get a larger one.</summary>
[Template("Assets/Content/City/Flag")]
[Template("Assets/Content/City/MandatoryFlag")]
sealed class FlagTemplate : ITemplateBuilder
{
    const float MandatorySize = 1.15f;

    static readonly int s_color = Shader.Id("_Color"), s_numbers = Shader.Id("_NumberTex");

    public SceneObject Build(TemplateBuild b)
    {
        // Only the path of the larger flag contains this word, so renaming that asset also means
        // changing this test.
        bool isMandatory = b.Path.Contains("Mandatory");
        var numbers = b.Load<Texture>("models/city/flag_numbers");
        var flag = b.Object("Flag");
        if (isMandatory) flag.Transform.LocalScale = new(MandatorySize);
        b.Model("Pole", "city/flagpole", flag);
        // Each call makes a new material, so the four differ in colour but share the one texture
        // of numbers.
        var (war, wealth, protection, palace) = (Cloth("#D2483E"), Cloth("#8350C4"), Cloth("#2F6FD0"), Cloth("#17A79E"));
        b.Model("Cloth", "city/flag", flag, war).Add<FlagNumber>(n =>
        {
            n.m_materialWar = war;
            n.m_materialWealth = wealth;
            n.m_materialProtection = protection;
            n.m_materialPalace = palace;
            n.m_isMandatory = isMandatory;
        });
        return flag;

        Material Cloth(string color)
        {
            var cloth = new Material(Shader.Find("World/Flag"));
            cloth.Set(s_color, Color.Hex(color));
            cloth.Set(s_numbers, numbers);
            return cloth;
        }
    }
}
