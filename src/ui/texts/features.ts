/**
 * Texts beside the numbered ones. Each folder of the game has a thousand numbers of its own:
 * 110 ui · 111 boot, net, data · 112 login · 113 city · 114 battle · 115 campaign · 116 heroes · 117 gear ·
 * 118 support · 119 pets · 120 modes · 121 arena · 122 legion · 123 social · 124 shop · 125 events/framework ·
 * 126 events/holiday · 127 events/cross · 128 events/draw · 129 events/pay. The first of each is …001.
 */
export const features = {};
