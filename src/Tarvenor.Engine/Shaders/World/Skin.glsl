// Moves a vertex with its bone, whose number is the x of its first UV. Each of the 24 bones has three matrix rows.
#ifdef VERTEX
uniform vec4 uBones[72];

// w is 1 for a point and 0 for a direction
vec3 skinned(vec4 v)
{
    int row = int(aUv0.x + 0.5) * 3;
    return vec3(dot(uBones[row], v), dot(uBones[row + 1], v), dot(uBones[row + 2], v));
}
#endif
