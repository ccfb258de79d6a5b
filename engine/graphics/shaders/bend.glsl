// Where a point is drawn in a curved world. ahead: the plane through the camera. bend: the shift one unit beyond the start, w: the start.
vec4 bent(vec4 world, vec4 ahead, vec4 bend)
{
    float beyond = max(0.0, dot(ahead, world) - bend.w);
    return vec4(world.xyz + bend.xyz * beyond * beyond, 1);
}
