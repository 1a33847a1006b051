/** What several shaders do; fragment programs take it in. */

/** Place on a picture by tiling and offset. A factor of 0 was never given and counts as 1. */
vec2 tiled(vec2 place, vec4 tiling) {
  return place * mix(tiling.xy, vec2(1.0), equal(tiling.xy, vec2(0.0))) + tiling.zw;
}

/** Has a picture flow, so many of its lengths a second. */
vec2 flowing(vec2 place, vec2 way) {
  return place - fract(way * u_Time);
}

/** How much of a place the fog hides, 0 to 1. */
float fogBefore(vec3 place) {
  return clamp((distance(place, u_CameraPos) - u_FogStart) / u_FogRange, 0.0, 1.0);
}

vec3 inFog(vec3 color, vec3 place) {
  return mix(color, u_FogColor, fogBefore(place));
}

/** Where a direction of view space lies on the picture of a ball. */
vec2 onBall(vec3 way) {
  return vec2(way.x, -way.y) * 0.49 + 0.5;
}

/** The last columns of the palette give light of their own. */
float glows(vec2 paint) {
  return step(60.0 / 64.0, paint.x);
}

/** Tilts the normal at a place by a normal map, whose axes follow from where the picture lies on the surface. */
vec3 bumped(vec3 normal, vec3 place, vec2 spot, vec3 bump, float scale) {
  vec3 across = cross(dFdy(place), normal);
  vec3 along = cross(normal, dFdx(place));
  vec2 right = dFdx(spot);
  vec2 down = dFdy(spot);
  vec3 u = across * right.x + along * down.x;
  vec3 v = across * right.y + along * down.y;
  float size = inversesqrt(max(max(dot(u, u), dot(v, v)), 1e-12));
  vec3 tilt = (bump * 2.0 - 1.0) * vec3(scale * size, scale * size, 1.0);
  return normalize(u * tilt.x + v * tilt.y + normal * tilt.z);
}

/** Share of the sun that reaches a place. Shadows lie on the ground and thin out above it. */
vec3 sunAt(vec3 place) {
  vec2 spot = place.xz * u_LightmapScaleOffset.xy + u_LightmapScaleOffset.zw;
  return mix(texture2D(u_LightMap, spot).rgb, vec3(1.0), smoothstep(0.8, 3.0, place.y));
}

/** Light of sky and sun on a surface of the scenery. */
vec3 lightOn(vec3 normal, vec3 sun) {
  float faces = max(0.0, -dot(normal, u_DirectionLight.Direction));
  return u_AmbientColor * mix(vec3(1.0), sun, 0.3) + u_DirectionLight.Color * faces * sun;
}

/** Highlight of a light that travels this way; without a way it is the sun's. */
float highlight(vec3 normal, vec3 place, vec3 way, float gloss) {
  vec3 travels = dot(way, way) > 0.0 ? normalize(way) : u_DirectionLight.Direction;
  float meets = max(0.0, dot(reflect(travels, normal), normalize(u_CameraPos - place)));
  return pow(meets, max(gloss, 1.0));
}
